using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Band;

/// <summary>Speaks for half a minute, in the language that the app has when it begins, and never one line twice in a row.</summary>
internal sealed class Chatter : Component, IProvider<SequenceSoundItem>
{
    internal LoopedSequencedSoundPlayer _player = null!;
    internal UniqueValueRandomizer _order = null!;
    internal SequenceSoundItem[] _lines = [];

    private int _left;

    protected internal override void OnWake() => _order.SetMax(_lines.Length);

    public void Begin()
    {
        _left = 8;
        _player.PlaySoundItems(this).Forget();
    }

    public SequenceSoundItem Get()
    {
        if (_left-- == 0)
            _player.Stop();
        return _lines[_order.GetIndex()];
    }
}
