// The walk runs its commands here.
