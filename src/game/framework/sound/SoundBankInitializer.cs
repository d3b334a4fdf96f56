namespace MapRoom.Framework;

/// <summary>Base of the loaders that keep a bank of sounds known for as long as their scene lives.</summary>
public abstract class SoundBankInitializer(string address) : AsyncDataInitializer<IAssetsContainer, SoundMixer>, IDisposable
{
    private IDisposable? _loadedBank;

    public sealed override IEnumerator LoadData(IAssetsContainer assetsContainer, SoundMixer mixer)
    {
        var bank = assetsContainer.LoadAssetAsync<SoundBank>(address);
        yield return bank;
        _loadedBank = mixer.Load(bank.Demand());
    }

    public void Dispose() => _loadedBank?.Dispose();
}
