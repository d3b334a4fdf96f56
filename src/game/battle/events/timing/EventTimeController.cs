namespace MapRoom.Events;

internal sealed class EventTimeController : BaseObject, IEventTimeController
{
    private readonly int _chosenOptionNumber;
    private readonly List<IEffectWithTimeParameters> _delayedEffects = [];
    private readonly List<IEffectWithTimeParameters> _durationEffects = [];

    /// <summary>Effects without a delay take hold here.</summary>
    public EventTimeController(IEventInfo eventInfo, IEnumerable<IEffectWithTimeParameters> effects, int chosenOptionNumber)
    {
        this.eventInfo = eventInfo;
        _chosenOptionNumber = chosenOptionNumber;
        foreach (var timed in effects)
            AddEffect(timed);
    }

    public event EventFinishedWithTimeDelegate? OnFinished;
    public event NotifyAboutEffectDelegate? OnNotifyAboutDelayedEffect;

    public IEventInfo eventInfo { get; }

    /// <summary>Durations first, so that an effect which begins now keeps all its turns.</summary>
    public void Perform()
    {
        CountDurations();
        CountDelays();
        TryFinish();
    }

    public void TryFinish()
    {
        if (_delayedEffects.Count == 0 && _durationEffects.Count == 0)
            OnFinished?.Invoke(this, shouldRepeat: eventInfo.repeat > 0);
    }

    public void DoCustomSaveTo(BinaryWriter writer)
    {
        var effects = _delayedEffects.Concat(_durationEffects).Select(timed => timed.effect).ToList();
        writer.Write(_chosenOptionNumber);
        writer.Write(_delayedEffects.Count);
        writer.Write(_durationEffects.Count);
        effects.ForEach(effect => writer.Write(effect.index));
        eventInfo.DoCustomSaveTo(writer, onlySubjects: true);
        effects.ForEach(effect => effect.DoCustomSaveTo(writer));
    }

    private void AddEffect(IEffectWithTimeParameters timed)
    {
        if (timed.effect.delay > 0)
        {
            _delayedEffects.Add(timed);
            return;
        }
        timed.effect.Apply();
        if (timed.effect is { duration: > 0, isDisposable: false })
            _durationEffects.Add(timed);
    }

    private void CountDurations()
    {
        for (var i = _durationEffects.Count - 1; i >= 0; i--)
        {
            var effect = _durationEffects[i].effect;
            if (--effect.duration > 0)
                continue;
            _durationEffects.RemoveAt(i);
            effect.Revert();
        }
    }

    private void CountDelays()
    {
        for (var i = _delayedEffects.Count - 1; i >= 0; i--)
        {
            var timed = _delayedEffects[i];
            if (--timed.effect.delay > 0)
                continue;
            _delayedEffects.RemoveAt(i);
            AddEffect(timed);
            if (eventInfo.mainCountryId == EventSubject.User)
                OnNotifyAboutDelayedEffect?.Invoke(eventInfo.headerId, EffectWithTimeParameters.Describe(timed));
        }
    }
}
