const dot = (x: number, begin: number) =>
  `<circle cx="${x}" cy="50" r="6"><animate attributeName="opacity" dur="1s" values="0;1;0" repeatCount="indefinite" begin="${begin}s"/></circle>`;

/** Three dots that pulse in turn, shown in a web view until its document has loaded. */
export const loading_html = `<!DOCTYPE html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width"></head>
<body><svg width="128" height="128" viewBox="0 0 100 100" style="margin:20px">${dot(6, 0.1)}${dot(26, 0.2)}${dot(46, 0.3)}</svg></body></html>`;
