using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

/// <summary>The playback waits here until the user has answered; skipping the replay does not skip it.</summary>
internal abstract class QuestionMovieClip() : BaseMovieClip(
    delayBeforePlayInSeconds: 0.5f, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
    eventProvinces: null);
