using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The penguin's book, on his island and on his ride.</summary>
public sealed class RuzzikMainMenuGame : SingleBook
{
    /// <summary>Names the platform to decorations that change as it comes to the middle.</summary>
    internal ObjectPropertyModifierTargetSetter? _decorations;

    public SpriteRenderer? DownloadAdditive => downloadAdditive;

    protected override string GameName => nameof(GamesType.DadadadOzizOved);

    protected override void OnStart()
    {
        SceneObject.GetAbove<RuzzikButtonsInitializer>()?.Take(this);
        if (SceneObject.GetAbove<LegacyGamePlatform>() is { } platform)
            SetObjectPropertyModifiersTarget(platform.Transform);
        base.OnStart();
    }

    public void SetObjectPropertyModifiersTarget(Transform target) => _decorations?.SetModifiersTarget(target);
}
