namespace Playhouse.Games.Cooking;

/// <summary>Has a pile ready: as soon as one is served, there is the next.</summary>
internal abstract class PileStand<TPile> : Component where TPile : Component
{
    internal Func<TPile> _make = null!;

    /// <summary>From where a piece is let go down to where it will lie.</summary>
    private const float DropHeight = 0.3f;

    private protected TPile Pile { get; private set; } = null!;

    private protected int PiecesOnTheirWay { get; private set; }

    protected override void OnWake() => PutPile();

    /// <summary>Lets a piece come to where it will lie.</summary>
    public void Call(SceneObject piece)
    {
        PiecesOnTheirWay++;
        var stack = Pile.Get<ConfigurableObjectsStack>()!;
        var rise = stack._overlaidObjectsParametersData.AdditionalOffsetPosition * (stack.GetObjectsStack().Count + PiecesOnTheirWay);
        Fetch(piece, Pile.Get<Delivery>()!.Home + rise + (0, DropHeight)).OnDone(Receive);
    }

    /// <returns>Ends as the piece is let go there.</returns>
    private protected abstract Tween Fetch(SceneObject piece, Vector2 place);

    private protected virtual void Receive() => PiecesOnTheirWay--;

    private protected virtual void PutPile()
    {
        Pile = _make();
        Pile.Get<Dish>()!._served.Add(_ => PutPile());
    }
}
