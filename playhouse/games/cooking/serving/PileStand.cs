namespace Playhouse.Games.Cooking;

/// <summary>Has a pile ready from the start, and lets pieces come onto it.</summary>
internal abstract class PileStand<TPile> : DishStand<TPile> where TPile : Component
{
    /// <summary>Height in units from which a piece falls onto the pile.</summary>
    private const float DropHeight = 0.3f;

    private protected int PiecesOnTheirWay { get; private set; }

    protected override void OnWake() => Renew();

    /// <summary>Lets a piece come to where it will lie.</summary>
    public void Call(SceneObject piece)
    {
        PiecesOnTheirWay++;
        var stack = Current.Get<ConfigurableObjectsStack>()!;
        var rise = stack._overlaidObjectsParametersData.AdditionalOffsetPosition * (stack.GetObjectsStack().Count + PiecesOnTheirWay);
        Fetch(piece, Current.Get<Delivery>()!.Home + rise + (0, DropHeight)).OnDone(Receive);
    }

    /// <returns>Ends as the piece is let go there.</returns>
    private protected abstract Tween Fetch(SceneObject piece, Vector2 place);

    private protected virtual void Receive() => PiecesOnTheirWay--;
}
