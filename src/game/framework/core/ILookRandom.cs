namespace MapRoom.Framework;

/// <summary>The dice of looks: animations, effects, tips. Their draws never change the game.</summary>
public interface ILookRandom : IRandom;
