using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Prints its shape on the paper, wherever it is carried or called to. Its action is to go back to its ink pad.</summary>
internal sealed class Stamp : Component, IAction
{
    internal IDecalApplierBehaviour _paper = null!;

    /// <summary>Gives the nearest place at which a print lies on the paper as a whole.</summary>
    internal IConditionalValueGetter<Vector3> _room = null!;

    /// <summary>One of each shape, asleep.</summary>
    internal SceneObject[] _decals = [];
    internal SpriteRenderer _rubber = null!;
    internal SpriteRenderer _emblem = null!;
    internal Draggable _draggable = null!;
    internal SmoothDisplacement _toPaper = null!;
    internal readonly SceneEvent _printed = new();

    /// <summary>How far beside such a place a print is still meant for the paper.</summary>
    private const float Reach = 1;

    private int _shape;
    private Vector2 _pad;

    private SpriteRenderer Decal => _decals[_shape].Get<SpriteRenderer>()!;

    protected internal override void OnWake()
    {
        _pad = Transform.Position;
        _draggable._pickedUp.Add(DoAction);
        _draggable._released.Add(_ =>
        {
            if (IsOnPaper(Transform.Position))
                PrintAt(Transform.Position);
        });
    }

    /// <summary>Takes the pad's ink, and stands there from now on.</summary>
    public void Dip(Vector2 pad, Color ink)
    {
        _pad = pad;
        Show(ink);
        DoAction();
    }

    /// <summary>Prints once more where it is on the paper; on its pad it takes the next shape.</summary>
    public void Tap(Vector2 at)
    {
        if (IsOnPaper(at))
        {
            PrintAt(at);
            return;
        }
        var ink = Decal.Color;
        _shape = (_shape + 1) % _decals.Length;
        Show(ink);
    }

    public void PrintAt(Vector2 at)
    {
        Vector2 place = _room.GetValue(at);
        _draggable.Stay();
        _toPaper.SetPosition(place);
        Delay(() => Print(place), _toPaper._speed);
        Get<DelayedAction>()!.BeginAction();
        Content.Sound("hop").PlayOnce(0.5f);
    }

    public void DoAction()
    {
        _toPaper.Stop();
        Get<DelayedAction>()!.EndAction();
        _draggable.Home = _pad;
    }

    public void Show(Color ink)
    {
        _emblem.Sprite = Decal.Sprite;
        _emblem.Color = _rubber.Color = Decal.Color = ink;
    }

    private bool IsOnPaper(Vector2 at) => Vector2.Distance(at, _room.GetValue(at)) < Reach;

    private void Print(Vector2 place)
    {
        _decals[_shape].Transform.Position = place;
        _paper.Apply(_decals[_shape]);
        _printed.Raise();
    }
}
