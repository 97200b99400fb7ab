using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>A toy land behind the menu's form.</summary>
internal sealed class ShapesMenuScene : SceneDefinition
{
    protected override IReadOnlyList<string> ArtFolders => [.. ShapesForms.ArtFolders, "shapes/menu", "shared/hand"];

    protected override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.Add("Back to menu", new BackToMenu());
        root.Add("Tune", new AudioController { _audioManagerName = AudioManager.Music }, new MenuTune { _tune = Sound("shapes-menu") });
        root.Add(new SwitchedSounds());
        AddVoice(root);
        root.AddMenuToys(root.AddBackdrop("shapes-menu"));

        var hint = root.Add("Hint");
        hint.Add(new PressHint
        {
            _hand = root.AddHand(),
            _places = [.. MenuScreen.CardPlaces.Select(place => hint.Add("Spot", place / Screen.PixelsPerUnit).Transform)],
        });
        // Over the form.
        root.Add(FingerGlow.Make(new PointerParticle { targetCamera = camera })).Get<SortingGroup>()!.SortingLayer = "Popup";
    }

    /// <summary>Says the game's name to a child who comes from the wheel.</summary>
    private static void AddVoice(SceneObject root)
    {
        var voice = root.Add(VoiceOver.Make(SpeechData.Of(ShapesGame.Pack, (SpeechType.MiniGameName, ["say-shapes"]))));
        voice.Add(new GameTypeSpeech { speechPlayer = voice.Get<SingleSpeechPlayer>()!, _initialDelay = 0.5f });
        voice.Add(new IsPreviousSceneMenuSetter { _isOnMenu = false });
    }
}
