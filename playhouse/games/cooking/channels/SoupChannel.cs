namespace Playhouse.Games.Cooking;

/// <summary>What happens about the pot.</summary>
public sealed class SoupChannel : BaseChannel
{
    public sealed class IngredientAddedInSoup : ASignal;

    public sealed class EmptyPlateClicked : ASignal;
}
