namespace Playhouse.Books;

/// <summary>
/// Hosts the object of the app to which a book sends its messages, as long as the node can be there. In an app without such a template
/// it stays empty.
/// </summary>
public sealed class TemplateObjectComponent : MeshComponent
{
    /// <summary>The template that the app registers.</summary>
    public const string TemplateKey = "BookEditorAPIHandler";

    /// <summary>From the record. Every book gets the same object.</summary>
    internal string path = "";

    private TemplateInstance? _request;
    private TemplateObject? _hosted;

    /// <summary>Null until it has arrived.</summary>
    public SceneObject? Instance => _request?.Result.Alive();

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        path = data.Get("path", "");
    }

    /// <inheritdoc cref="TemplateObject.SetRenderOrder"/>
    public void SetRenderOrder(ref int order) => _hosted.Alive()?.SetRenderOrder(ref order);

    private protected override MeshLook[] CreateMesh(Table data) => [];

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Templates.Find(TemplateKey) == null)
            return;
        _request = Templates.Request(TemplateKey, SceneObject, this);
        _request.Completed += Take;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _request?.Release();
        (_request, _hosted) = (null, null);
    }

    private void Take(TemplateInstance request)
    {
        if (request != _request || request.Result is not { } made)
            return;
        made.Transform.LocalPosition = Vector3.Zero;
        made.Transform.LocalAngles = Vector3.Zero;
        made.Transform.Scale = Vector3.One;
        _hosted = made.Get<TemplateObject>();
        node?.player.renderOrderManager.UpdateAll();
    }
}
