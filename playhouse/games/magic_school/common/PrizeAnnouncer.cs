using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Has the narrator cheer for each element that the child earns.</summary>
internal sealed class PrizeAnnouncer : Component
{
    internal Narrator _narrator = null!;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<AddElementCountDataSignal>(), Cheer);

    private void Cheer(string element, int count) => _narrator.SayNext(SpeechType.Ending);
}
