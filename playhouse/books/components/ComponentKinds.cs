namespace Playhouse.Books;

/// <summary>The components that books know, by the names in their records.</summary>
internal static class ComponentKinds
{
    /// <summary>Null for a name that there isn't.</summary>
    public static BaseComponent? Make(string kind) => kind switch
    {
        "mesh" => new MeshComponent(),
        "tapzone" => new TapZoneComponent(),
        "video" => new VideoComponent(),
        "frame_animation" => new FrameAnimationComponent(),
        "particles" => new ParticlesComponent(),
        "button" => new ButtonComponent(),
        "camera" => new CameraComponent(),
        "audio" => new AudioComponent(),
        "karaoke" => new KaraokeComponent(),
        "anchor" => new AnchorComponent(),
        "mask" => new MaskComponent(),
        "spline" => new SplineComponent(),
        "scroll" => new ScrollComponent(),
        "scroll_button" => new ScrollButtonComponent(),
        "ui_text" => new UITextComponent(),
        "glow_mesh" => new GlowMeshComponent(),
        "maze_component" => new MazeComponent(),
        "timeline" => new TimelineComponent(),
        "pages_panel" => new PagesPanelComponent(),
        "object_host" => new TemplateObjectComponent(),
        _ => null,
    };
}
