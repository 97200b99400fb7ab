using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Wires what is served in a pile, and the pieces that come onto it.</summary>
internal static class PileFactory
{
    /// <summary>Lets pieces lie on a dish until it is served. All of them can bounce one after the other, from the top down.</summary>
    /// <param name="dish">A dish on an object with a sorting group and a collider that grows.</param>
    /// <param name="most">Pieces that there is room for.</param>
    /// <param name="step">Height in units from one piece to the next.</param>
    /// <param name="lastBounce">The bounce of the dish itself, after those of all pieces.</param>
    public static ConfigurableObjectsStack AddPile(this Dish dish, int most, float step, BounceScaler lastBounce)
    {
        var thing = dish.SceneObject;
        var stack = thing.Add(new ConfigurableObjectsStack
        {
            _maxStackSize = most,
            _overlaidObjectsParametersData = new OverlaidObjectParametersData
            {
                _additionalOffsetPosition = (0, step),
                _colliderAdditionalOffset = (0, step / 2),
                _colliderAdditionalSize = (0, step),
            },
        });
        var order = thing.Add(new StackSortingAppender { _sortingGroup = thing.Get<SortingGroup>()! });
        var news = thing.Add(new SetToMainStackSignalDispatcher());
        var wave = thing.Add(new SequencedDelayedAnimationPlayer());
        thing.Add(lastBounce);
        wave.SetValue(thing);
        stack._onPieceAddedToStack.Add(order.SetOrder);
        stack._onPieceAddedToStack.Add(wave.SetValue);
        stack._onPieceAddedToStack.Add(_ => news.Dispatch());

        var lowest = thing.Add(new OverlaidStackPiece());
        var main = thing.Add(new DraggableMainObject { _draggable = dish._hold });
        dish._served.Add(_ =>
        {
            lowest.DisableOverlay();
            // Now the next one answers.
            main.Enabled = false;
        });
        return stack;
    }

    /// <summary>Finds what a piece would fall on, however high it is.</summary>
    public static CircleRayCastTrigger AddLookDown(this SceneObject piece, float radius)
    {
        var below = piece.Add("Below", new CircleRayCastTrigger
        {
            _circleRayCastData = new CircleRayCastData { _maxRayRadius = radius, _maxRayDistance = 6, _defaultRaycastHitArraySize = 40 },
        });
        below.Transform.LocalAngles = (90, 0, 0);
        return below.Get<CircleRayCastTrigger>()!;
    }
}
