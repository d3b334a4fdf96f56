namespace MapRoom.Framework;

/// <summary>The random source of animations, effects and tips. Its draws never affect the rules.</summary>
public interface ILookRandom : IRandom;
