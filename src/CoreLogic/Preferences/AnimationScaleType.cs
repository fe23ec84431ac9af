/// <summary>Whether durations and delays follow the player's animation speed.</summary>
public enum AnimationScaleType { DefaultScale, IgnoreScale }
