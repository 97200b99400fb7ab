namespace Playhouse.Games.AnimalMixing;

/// <summary>Takes a run-up and leaves for another place.</summary>
internal sealed class MoveOutAnimal : Component
{
    internal Transform tagetMovePosition = null!;

    public void MoveOut() => Transform.MoveTo(tagetMovePosition.Position, 1).Ease(Ease.InBack);
}
