namespace Movra.Managers;

/// <summary>For games whose rooms tell nothing about the player.</summary>
public class PhotonLogsSender_core : LogsSender_core;
