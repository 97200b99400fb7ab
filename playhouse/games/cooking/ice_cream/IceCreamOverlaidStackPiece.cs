using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A piece whose filter decides whether it may join a pile, and whether others may come onto it.</summary>
public sealed class IceCreamOverlaidStackPiece : BaseOverlaidPiece
{
    internal IFilterBehaviour? _canAdditionalToStack;

    public override bool CanOverlaidPiece() => _canAdditionalToStack.Permits();

    private protected override bool Accepts(IOverlaidPiece below) => base.Accepts(below) && below.CanOverlaidPiece();
}
