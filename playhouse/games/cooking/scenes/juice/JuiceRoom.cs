using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A blender, five of eight fruits, and a glass under the spout.</summary>
internal static class JuiceRoom
{
    private static readonly Vector2 _blenderFoot = (0, CafePlaces.StoveFoot);
    private static readonly Vector2 _spout = (2.12f, 2.48f);
    private static readonly Vector3 _middleOfGlass = (0, 1.1f);

    public static SceneObject Make(Cafe cafe)
    {
        var room = new SceneObject("Juice");
        var serving = room.AddServing(cafe);
        var glasses = room.AddDishStand<Glass>(serving);
        var blender = BlenderFactory.AddTo(room, _blenderFoot, glasses);
        glasses._make = () =>
            GlassFactory.AddTo(room, cafe, serving, _blenderFoot + (_spout.X, 0), _spout.Y, blender.Get<GlassColorFiller>()!);

        var pantry = room.AddPantry(blender._container, Taste.Fruits, taste => Fruits.Make(taste, cafe, blender));
        pantry._spawner._onInstantiatedObject.Add(blender.Get<IngredientsPositionProvider>()!.SetProviderToObject);
        room.ListenTo<BarChannel.IngredientSentToBlender>(pantry.Replace);
        cafe.Wishes._inReach = () => [.. pantry.Tastes, .. blender.Tastes];

        var hint = room.AddRestHints(cafe, ShowNextStep);
        room.ListenTo<BarChannel.EmptyBlenderClicked>(() => hint.Show(ShowNextStep));
        glasses._renewed.Add(glass => glass.Get<Glass>()!._crockery._lacksMeal.Add(() => hint.Show(ShowNextStep)));
        room.ListenTo<BarChannel.PressBlender>(room.Add(new LookAtReactionDispatcher()).DispatchLookAtAnimation);
        return room;

        void ShowNextStep(HintHand hand)
        {
            if (glasses.Current.IsFull)
                hand.Tap(glasses.Current.Transform.Position + _middleOfGlass);
            else if (!blender._hasFood.IsPermitted())
                hand.Tap(pantry.Pick(cafe.Wishes.Wished));
            else if (!blender.IsBusy)
                hand.Tap(blender._button);
        }
    }
}
