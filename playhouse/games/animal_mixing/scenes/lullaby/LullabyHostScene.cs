using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The stage for bedtime, whose voice helps a child who waits.</summary>
internal sealed class LullabyHostScene : HostScene
{
    protected override void Build(SceneObject root)
    {
        base.Build(root);
        root.Add("Prompts", new PlayerActivity(),
            new LullabyTutorialVoiceOverSpeech { singleSpeechPlayer = root.GetBelow<SingleSpeechPlayer>(Search.All)! });
    }
}
