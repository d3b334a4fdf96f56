namespace MapRoom.Meta;

/// <summary>What it takes to reach a level, counted from 0 each time, and what it brings.</summary>
public sealed record UserLevelParameters(int requiredExperience, int influencePointsReward, int creditsReward, int goldReward);
