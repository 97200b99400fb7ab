using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A cozy corner with a bookcase full of picture books, while it rains outside.</summary>
internal sealed class NookScene : SceneDefinition
{
    protected override string Pack => "nook";

    protected override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        var music = root.AddMusic("Music", "nook-tune");
        music.PlayOnEnable = true;
        music.SceneObject.Add(new AudioController());
        root.AddNarrator("nook", (SpeechType.IntroductionStart, ["say-nook"]));
        NookWindow.AddTo(root);
        root.AddBackdrop("nook-backdrop");
        NookBookcase.AddTo(root, camera);
        NookDecor.AddTo(root);
        FairButton.AddTo(root.Add(BookWindows.MakeFrame()));
    }
}
