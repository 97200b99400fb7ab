namespace Playhouse.Games.Cooking;

/// <summary>A piece of any pile.</summary>
public sealed class OverlaidStackPiece : BaseOverlaidPiece
{
    internal bool _canAdditionalToStack = true;

    public override bool CanOverlaidPiece() => _canAdditionalToStack;
}
