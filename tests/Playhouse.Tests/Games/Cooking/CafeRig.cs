using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The base of the tests that play the café by pointer: the ways into a room and back, its food, and who was served.</summary>
public abstract class CafeRig : GameTests
{
    private protected const string Opening = "Cooking";

    private protected static bool IsInCafe => Scenes.Find("Home") is { ActiveInTree: true };

    private protected static bool IsInRoom => Scenes.Find("Back") is { ActiveInTree: true };

    private protected static bool IsHandSeen => Scenes.Find<HintHand>()!.Alpha > 0;

    private protected static Wishes Wishes => Scenes.Find<Wishes>()!;

    private protected static Pantry Pantry => Scenes.Find<Pantry>()!;

    private protected static SceneObject Hippo => Scenes.Find("Hippo")!;

    private protected static Place OnHippo => On(Hippo);

    /// <summary>What lies ready in the pantry, from left to right.</summary>
    private protected static CafeId[] Lying =>
    [
        .. Pantry.SceneObject.GetAllBelow<PantryFood>()
            .OrderBy(static food => food.Transform.Position.X).Select(static food => food._taste),
    ];

    /// <summary>The guests who were fed, in turn.</summary>
    private protected List<string> Served { get; } = [];

    private protected static Place On(SceneObject guest) => At(guest.Transform.Position + (0, 1.5f));

    /// <param name="place">Of the pantry, from the left.</param>
    private protected static Place Place(int place) => At(Pantry._places[place]);

    /// <summary>Any food that lies ready, preferably this one.</summary>
    private protected static Place AnyFood(CafeId? wished = null) => At(Pantry.Pick(wished)!.Transform.Position);

    private protected static CafeId[] TastesOf(IObjectIdentifier dish, IEnumerable<CafeId> tastes) =>
        [.. dish.Identifiers.Select(static id => (CafeId)id).Where(tastes.Contains)];

    private protected static int CountAll<T>() where T : Component => Scenes.Active.Root.GetAllBelow<T>(Search.All).Count;

    private protected void OpenCafe()
    {
        Open(Opening);
        Scenes.Find<GlobalTaskHandler>()!._actionDone.Add(data =>
            Served.Add($"{(CafeId)data.GetData<CollidedIdentifierPair>().CollidedObjectIdentifiers[0]}"));
    }

    /// <param name="rest">Seconds in which its things come to rest.</param>
    private protected void EnterRoom(string trolley, float rest = 0.5f)
    {
        Running.Tap(trolley);
        PlayUntil(() => IsInRoom, seconds: 2);
        Running.Play(rest);
    }

    /// <summary>With whatever is in the hand.</summary>
    private protected void Leave(bool byKey = false)
    {
        if (byKey)
            Running.Back();
        else
            Running.Tap(Corner.Button);
        PlayUntil(() => IsInCafe, seconds: 6);
        Running.ReleaseAll();
        Running.Play(0.3f);
    }

    private protected void AwaitServed(int dishes, float seconds = 1) => PlayUntil(() => Served.Count == dishes, seconds);
}
