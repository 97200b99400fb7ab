using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Band;

/// <summary>Speaks without end, in the language that the app has when it begins, and never one line twice in a row.</summary>
internal sealed class Chatter : Component, IProvider<SequenceSoundItem>
{
    internal LoopedSequencedSoundPlayer _player = null!;
    internal UniqueValueRandomizer _order = null!;
    internal SequenceSoundItem[] _lines = [];

    protected internal override void OnWake() => _order.SetMax(_lines.Length);

    public void Begin() => _player.PlaySoundItems(this).Forget();

    public SequenceSoundItem Get() => _lines[_order.GetIndex()];
}
