using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Prints its shape in the ink of the pad on which it stands. Its action is to go back there.</summary>
internal sealed class Stamp : Component, IAction
{
    internal IDecalApplierBehaviour _paper = null!;
    /// <summary>One of each shape, asleep.</summary>
    internal SceneObject[] _decals = [];
    internal SpriteRenderer _rubber = null!;
    internal SpriteRenderer _emblem = null!;

    private int _shape;
    private Vector2 _pad;

    private SpriteRenderer Decal => _decals[_shape].Get<SpriteRenderer>()!;

    protected internal override void OnWake() => _pad = Transform.Position;

    /// <summary>Takes the pad's ink; from the pad on which it stands already it takes the next shape.</summary>
    public void Dip(Vector2 pad, Color ink)
    {
        if (pad == _pad)
            _shape = (_shape + 1) % _decals.Length;
        _pad = pad;
        Show(ink);
        DoAction();
    }

    public void PrintAt(Vector2 place)
    {
        var way = Get<SmoothDisplacement>()!;
        Get<Jumper>()!.EndJump();
        way.SetPosition(place);
        Delay(() => Print(place), way._speed);
        Get<DelayedAction>()!.BeginAction();
        Content.Sound("hop").PlayOnce(0.5f);
    }

    public void DoAction()
    {
        Get<SmoothDisplacement>()!.Stop();
        Get<DelayedAction>()!.EndAction();
        Get<Jumper>()!.SetPosition(_pad);
    }

    public void Show(Color ink)
    {
        _emblem.Sprite = Decal.Sprite;
        _emblem.Color = _rubber.Color = Decal.Color = ink;
    }

    private void Print(Vector2 place)
    {
        _decals[_shape].Transform.Position = place;
        _paper.Apply(_decals[_shape]);
    }
}
