namespace Playhouse.Gameplay;

/// <summary>Joins the parts of a scroll in the world: the finger, the content, and the behavior that moves it.</summary>
public abstract class BaseScroll : Component
{
    internal BaseScrollConfiguration _scrollConfiguration = null!;
    internal Transform _rootTransform = null!;
    internal ScrollInput _scrollInput = null!;

    public BaseScrollConfiguration ScrollConfiguration => _scrollConfiguration;

    /// <summary>Carries the objects; scrolling moves or turns it.</summary>
    public Transform RootTransform => _rootTransform;

    public ScrollInput ScrollInput => _scrollInput;

    public IContentHolder ContentHolder { get; private set; } = null!;

    /// <summary>Each kind of scroll makes its own in <see cref="OnAwake"/>.</summary>
    public IScrollBehaviour ScrollBehaviour { get; protected set; } = null!;

    /// <summary>Adds and removes objects while the scroll is in use.</summary>
    public IScrollableContent ScrollableContent { get; private set; } = null!;

    public IPauseScrollBehaviour? PauseScrollBehaviour { get; private set; }

    protected sealed override void OnWake()
    {
        OnAwake();
        if (ScrollConfiguration.SelfInitialize)
            Initialize();
    }

    protected sealed override void OnDestroy()
    {
        RemoveSubscriptions();
        Destroyed();
    }

    /// <summary>To be called once, by the owner of a scroll that doesn't do it as it wakes.</summary>
    public void Initialize()
    {
        BaseComponentsInit();
        InitScrollBehaviour();
    }

    protected virtual void OnAwake() { }

    protected virtual void Destroyed() { }

    /// <summary>The place to choose the first current object and to hand the content to the behavior.</summary>
    protected virtual void OnInitScrollBehaviour() { }

    protected void RemoveSubscriptions()
    {
        ScrollInput.BeginScrollHandler -= ScrollBehaviour.OnBeginScroll;
        ScrollInput.ContinueScrollHandler -= ScrollBehaviour.OnContinueScroll;
        ScrollInput.EndScrollHandler -= ScrollBehaviour.OnEndScroll;
        ScrollInput.WheelScrollHandler -= ScrollBehaviour.OnWheelScroll;
    }

    private void BaseComponentsInit()
    {
        ContentHolder = Get<IContentHolder>() ?? SceneObject.Add<ContentHolder>();
        PauseScrollBehaviour = ScrollBehaviour as IPauseScrollBehaviour;
        InitScrollableContent(withInitContents: ContentHolder.GetContentViews().Length == 0);
    }

    private void InitScrollableContent(bool withInitContents)
    {
        var content = new ScrollableContent(ContentHolder, ScrollBehaviour);
        ScrollableContent = content;
        if (withInitContents)
            content.InitContentHolder(RootTransform);
    }

    private void InitScrollBehaviour()
    {
        ScrollBehaviour.SetScrollConfiguration(ScrollConfiguration);
        ScrollInput.BeginScrollHandler += ScrollBehaviour.OnBeginScroll;
        ScrollInput.ContinueScrollHandler += ScrollBehaviour.OnContinueScroll;
        ScrollInput.EndScrollHandler += ScrollBehaviour.OnEndScroll;
        ScrollInput.WheelScrollHandler += ScrollBehaviour.OnWheelScroll;
        OnInitScrollBehaviour();
    }
}
