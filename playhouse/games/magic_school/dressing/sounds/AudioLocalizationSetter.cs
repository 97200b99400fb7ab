using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Lets the heroes speak the child's language.</summary>
public sealed class AudioLocalizationSetter : Component
{
    internal AudioClipProviderAsync _audioProvider = null!;

    protected override void OnWake() => _audioProvider.SetLocalization(Languages.Code);
}
