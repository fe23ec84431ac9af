/*
 * Tells which stick to read; the default value names neither.
 */
namespace Movra.ControllersAndViews;

public enum StickType { Invalid, Right, Left }
