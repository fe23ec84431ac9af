/*
 * A feature's progress from unasked to answered, including trouble with the network.
 */
namespace Movra.Managers;

public enum OnlineFeaturePermissionState { None = 0, Forbidden = 1, Veryfing = 2, Allowed = 3, NetworkNotAvaible = 4, Reconnecting = 5 }
