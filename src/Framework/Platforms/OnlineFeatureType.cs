namespace Movra.Managers;

/// <summary>Basic ones are the maker's own web services, multiplayer is playing with others.</summary>
public enum OnlineFeatureType { None = 0, Basic = 1, Multiplayer = 2 }
