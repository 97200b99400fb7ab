/*
 * Provides the template from which pancakes are made, and the measures of a pile. Make joins a
 * picture that takes toppings with a stack piece that looks below itself for other pancakes.
 * Listeners link the parts: one tells the piece whether it may join a stack, a fitting match sets
 * it onto the stack by way of the landing mover, and another makes the picture bounce.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes pancakes.</summary>
internal static class PancakeFactory
{
    /// <summary>Distance in units between two pancakes in a pile.</summary>
    public const float Step = 0.27f;

    /// <summary>Height in units from a pancake's middle to the middle of its visible upper side.</summary>
    public const float Surface = 0.16f;

    /// <summary>
    /// Flat and wide, then tall and narrow, then normal. The last scale has to be (1, 1), or the
    /// pancake would stay distorted after a bounce.
    /// </summary>
    private static readonly ScaleData _bounce = new()
    {
        _scales = [(1.13f, 0.74f), (0.95f, 1.14f), (1, 1)],
        _duration = 0.36f,
        _easeType = Ease.OutQuad,
    };

    public static Template Template => new("Pancake", Make);

    private static SceneObject Make()
    {
        var thing = new SceneObject("Pancake");
        var group = thing.Add(new SortingGroup { Order = 1 });
        var picture = thing.Add(Content.Figure("pancake"));
        thing.TakesToppings(surface: picture.Transform);

        // Moves in local coordinates, so the target counts from the pancake's parent.
        var landing = thing.Add(new TweenMover { _target = thing.Transform, _duration = 0.09f, _local = true });
        var piece = thing.Add(new OverlaidStackPiece
        {
            _correctIdentifiersData = CafeId.Pancakes,
            _positionSetter = landing,
            circleRayCastTrigger = thing.AddLookDown(radius: 0.4f),
        });
        var question = thing.Add(new DraggableMainObjectListener());
        // The listener's value goes to the piece unchanged: true allows stacking, false forbids
        // it.
        question._isDragging.Add(rests => piece._canAdditionalToStack = rests);
        piece._correctBehaviour.Add(piece.SetToStack);
        // Scales the picture and not the whole pancake, so the bounce leaves the landing movement
        // and the look downwards alone.
        var bounce = thing.Add(new BounceScaler { _selfTransform = picture.Transform, _scaleData = _bounce });
        thing.Add(new ObjectListener())._currentObjectDispatched.Add(bounce.SetScale);
        thing.Add(new Pancake
        {
            _picture = picture.Get<Figure>()!,
            _group = group,
            _piece = piece,
            _landing = landing,
            _question = question,
        });
        return thing;
    }
}
