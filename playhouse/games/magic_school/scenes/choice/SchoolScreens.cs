using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>The screens on which the child picks what it wants to earn in a room.</summary>
internal static class SchoolScreens
{
    private const string SetName = "MagicSchool";

    /// <summary>The one of the shell's layers on which the corner button can lie above them.</summary>
    private const string Layer = "Default";

    public static ScreenInternalID Potions => new(101, nameof(Potions));

    public static ScreenInternalID RoundPotions => new(102, nameof(RoundPotions));

    public static ScreenInternalID MagicWands => new(103, nameof(MagicWands));

    public static ScreenInternalID Food => new(104, nameof(Food));

    public static ScreenSet Set => new()
    {
        Name = SetName,
        _screenDatas =
        [
            Screen(Potions, PotionsChoice.Make),
            Screen(RoundPotions, CrystalsChoice.Make),
            Screen(MagicWands, WandsChoice.Make),
            Screen(Food, FoodChoice.Make),
        ],
    };

    private static ScreenData Screen(ScreenInternalID id, Func<SceneObject> make) => new(id, new Template(id.Name, make), Layer);

    /// <summary>Makes them with the scene. The hand helps a child who doesn't pick.</summary>
    public sealed class Maker : Component
    {
        internal ScreenController _controller = null!;
        internal HintHand _hand = null!;

        protected override void OnStart()
        {
            _controller.SetScreenSetName(SetName);
            foreach (var screen in _controller.SceneObject.GetAllBelow<ChoiceScreen>(Search.All))
            {
                var prizes = screen.SceneObject.GetAllBelow<Button>(Search.All).Select(prize => prize.Transform);
                var hint = new PressHint { _hand = _hand, _places = [.. prizes] };
                // It leads on to another one.
                hint._prefers = prize => prize != hint.Chosen;
                screen.SceneObject.Add(hint);
            }
        }
    }
}
