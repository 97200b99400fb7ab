namespace Playhouse.Games.MagicSchool;

/// <summary>Plays sounds by their place in a list. A place beyond it is silent.</summary>
public sealed class SoundPlayer : Component
{
    private const float FadeTime = 1;

    internal SoundPlayerItem[] _soundPlayerItems = [];

    public void PlaySound(int index)
    {
        if (Has(index))
            _soundPlayerItems[index].Play();
    }

    public void PlayRandomSound() => PlaySound(Chance.Range(0, _soundPlayerItems.Length));

    public void StopSoundGroup(int index) => GroupOf(index)?.Stop();

    public void FadeOutSoundGroup(int index) => GroupOf(index)?.FadeOut(FadeTime);

    private bool Has(int index) => index >= 0 && index < _soundPlayerItems.Length;

    private SoundSet? GroupOf(int index) => Has(index) ? SoundSet.Find(_soundPlayerItems[index].Sound.SoundGroupName.Name) : null;
}
