import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { SchoolDeptContext } from '@/app/stores/schoolDept';
import { guarded } from '@/ui/ScreenBoundary';

/**
 * Editors may lie over each other, begun from a notice. A screen of the one below keeps the member that it was opened
 * for, and puts them before the editors again once it is back in sight.
 */
function KeptMember({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const store = useContext(SchoolDeptContext);
  const [kept, setKept] = useState({ store, isFocused: true });
  // What begins while the screen is in sight, begins from it.
  const isOwn = kept.store.state.began === store.state.began || (isFocused && kept.isFocused);
  if (isOwn && (kept.store !== store || kept.isFocused !== isFocused)) setKept({ store, isFocused });

  const { state, dispatch } = kept.store;
  const isBack = isFocused && !isOwn;
  useEffect(() => {
    if (isBack) dispatch({ type: 'RESUME_EDITING', state });
  }, [isBack, state, dispatch]);
  return <SchoolDeptContext value={isOwn ? store : kept.store}>{children}</SchoolDeptContext>;
}

/** The `layout` of the routes that edit a member */
export const editing = ({ children }: { children: ReactElement }) =>
  guarded({ children: <KeptMember>{children}</KeptMember> });
