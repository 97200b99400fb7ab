/*
 * Wires up the juice room: the serving, the stand for glasses, the blender, the pantry of fruits
 * and the hints. Fruits go from the pantry into the blender, which fills the glass that the stand
 * currently holds. Events from the container, the channels and the glasses drive the hints, and
 * these ask FindNext where to point.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A blender, five of eight fruits, and a glass under the spout.</summary>
internal static class JuiceRoom
{
    private static readonly Vector2 _blenderFoot = (0, CafePlaces.StoveFoot);
    /// <summary>
    /// X is the glass's distance from the blender's foot, and Y the height at which the stream
    /// begins.
    /// </summary>
    private static readonly Vector2 _spout = (2.12f, 2.48f);

    public static SceneObject Make(Cafe cafe)
    {
        var room = new SceneObject("Juice");
        var serving = room.AddServing(cafe);
        var glasses = room.AddDishStand<Glass>(serving);
        var blender = BlenderFactory.AddTo(room, _blenderFoot, glasses);
        // The blender needs the stand and each glass needs the blender's color filler, so the way
        // to make glasses is set only when both exist.
        glasses._make = () =>
            GlassFactory.AddTo(room, cafe, serving, _blenderFoot + (_spout.X, 0), _spout.Y, blender.Get<GlassColorFiller>()!);

        var pantry = room.AddPantry(blender._container, Taste.Fruits, taste => Fruits.Make(taste, cafe, blender));
        pantry._spawner._onInstantiatedObject.Add(blender.Get<IngredientsPositionProvider>()!.SetProviderToObject);
        room.ListenTo<BarChannel.IngredientSentToBlender>(pantry.Replace);
        // Worked out anew at each call: fruits already in the blender still count as within reach
        // after they have left the pantry.
        cafe.Wishes._inReach = () => [.. pantry.Tastes, .. blender.Tastes];

        var hints = StepHints.AddTo(room, cafe, serving, FindNext);
        blender._container._onCollect.Add(hints.ReportStep);
        blender._container._onResetContainer.Add(hints.ReportStep);
        room.ListenTo<BarChannel.EmptyBlenderClicked>(hints.ReportQuestion);
        glasses._renewed.Add(glass => glass.Get<Glass>()!._crockery._lacksMeal.Add(hints.ReportQuestion));
        room.ListenTo<BarChannel.PressBlender>(room.Add(new LookAtReactionDispatcher()).DispatchLookAtAnimation);
        return room;

        // The order of the cases decides. A full glass comes first, and gives null while it flies.
        // A busy blender gives null too. Otherwise the pantry names a fruit, and if it has none to
        // name, the button is next.
        Transform? FindNext() =>
            glasses.Current.IsFull ? glasses.Current._crockery.IsInFlight ? null : glasses.Current._middle
            : blender.IsBusy ? null
            : pantry.FindNext(cafe.Wishes.Wished, isEmpty: !blender._hasFood.IsPermitted(), isFull: !blender._capacity.CheckCondition())
                ?? blender._button.Transform;
    }
}
