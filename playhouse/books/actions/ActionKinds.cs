namespace Playhouse.Books;

/// <summary>The actions that books know, by the names in their records.</summary>
internal static class ActionKinds
{
    /// <summary>Null for a name that there isn't.</summary>
    public static BaseAction? Make(string type) => type switch
    {
        "Sequence" => new SequenceAction(),
        "Random" => new RandomAction(),
        "Condition" => new ConditionAction(),
        "Counter" => new CounterAction(),
        "Timer" => new TimerAction(),
        "Dispatcher" => new DispatcherAction(),
        "Sender" => new SenderAction(),
        "Tunnel" => new TunnelAction(),
        "Scenario" => new ScenarioAction(),
        "Group" => new GroupAction(),
        "ReceiverMessage" => new MessageReceiverAction(),
        "SendMessage" => new SendMessageAction(),
        "CustomComplete" => new CustomCompleteAction(),

        "ChangeScene" => new ChangeSceneAction(),
        "SceneAction" => new SceneAction(),
        "Popup" => new PopupAction(),
        "PopupComplete" => new PopupCompleteAction(),
        "ResetScene" => new ResetSceneAction(),
        "ChangeLanguage" => new ChangeLocaleAction(),
        "Url" => new OpenURL(),
        "TakeScreenShot" => new ScreenshotAction(),
        "Video" => new VideoAction(),
        "Volume" => new VolumeAction(),
        "ToolTip" => new HintAction(),
        "CheckDirection" => new CheckDirectionAction(),
        "Component" => new ComponentAction(),
        "ComponentIn" => new ComponentInAction(),
        "ComponentOut" => new ComponentOutAction(),

        "Transform" => new TransformAction(),
        "HideShow" => new HideShowAction(),
        "Animate" => new AnimateAction(),
        "Camera" => new CameraAction(),
        "Glow" => new GlowAction(),
        "Move" => new MoveByPathAction(),
        "TimeLine" => new TimelineAction(),
        "TimeLinePlayer" => new TimelineControlsAction(),

        "UITextState" => new UITextStateAction(),

        "Audio" => new AudioAction(),
        "Karaoke" => new KaraokeAction(),

        "TapTween" => new TapAction(),
        "ScreenTap" => new ScreenTapAction(),
        "Swipe" => new SwipeAction(),
        "Trigger" => new TriggerAction(),
        "Drag" => new DragAction(),
        "DragPath" => new DragPathAction(),
        "Influence" => new InfluenceAction(),
        "CameraZone" => new CameraZoneAction(),

        "Instantiate" => new InstantiateAction(),
        "InstantiateGroup" => new InstantiateGroupAction(),
        "SetParent" => new SetParentAction(),

        "Particle" => new ParticlesAction(),
        "SetColor" => new SetColorAction(),
        "SetBrush" => new SetBrushAction(),
        "Coloring" => new ColoringAction(),

        "MazeOnCollision" => new MazeOnCollisionAction(),
        "MazeOnComplete" => new MazeOnCompleteAction(),
        "MazeOnSolve" => new MazeOnSolveAction(),
        "MazeToggleCollision" => new MazeToggleCollisionAction(),
        _ => null,
    };
}
