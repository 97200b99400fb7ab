using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Has the narrator cheer for each element that the child earns.</summary>
internal sealed class PraisesPrizes : Component
{
    internal Narrator _narrator = null!;

    protected override void OnEnable() => Signals.Get<AddElementCountDataSignal>().AddListener(Cheer);

    protected override void OnDisable() => Signals.Get<AddElementCountDataSignal>().RemoveListener(Cheer);

    private void Cheer(string element, int count) => _narrator.SayNext(SpeechType.Ending);
}
