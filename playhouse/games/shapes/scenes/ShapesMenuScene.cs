using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>A toy land behind the menu's form.</summary>
internal sealed class ShapesMenuScene : SceneDefinition
{
    protected override IReadOnlyList<string> ArtFolders =>
        [$"{ShapesGame.Pack}/menu", $"{ShapesGame.Pack}/forms", "shared/interface", "shared/particles", "shared/hand"];

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.AddBackdrop("shapes-menu");
        root.Add("Back to menu", new BackToMenu());

        var hint = root.Add("Hint");
        hint.Add(new PressHint
        {
            _hand = root.AddHand(),
            _places = [.. MenuScreen.CardPlaces.Select(place => hint.Add("Spot", place / Screen.PixelsPerUnit).Transform)],
            _newcomerPause = 3.5f,
        });
        root.Add(FingerGlow.Make(new PointerParticle()));
    }
}
