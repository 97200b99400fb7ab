/*
 * Passes the four callbacks of the target node's text box on as relations of this action, each
 * under its own name. _text keeps the box between Start and StopPlaying, so that the handlers come
 * off the object they were put on.
 */
namespace Playhouse.Books;

/// <summary>Follows an exit whenever its text box has been expanded, begins to collapse, or has done so.</summary>
public sealed class UITextStateAction : BaseAction
{
    private UITextComponent? _text;

    public override void Start()
    {
        // Without this, a second start would subscribe twice and follow each relation twice.
        StopPlaying();
        _text = targetNode?.meshComponent as UITextComponent;
        _text?.onBeginCollapse += OnBeginCollapse;
        _text?.onCollapse += OnCollapse;
        _text?.onExpand += OnExpand;
        _text?.onCompleteAnimation += OnComplete;
        base.Start();
    }

    public override void StopPlaying()
    {
        _text?.onBeginCollapse -= OnBeginCollapse;
        _text?.onCollapse -= OnCollapse;
        _text?.onExpand -= OnExpand;
        _text?.onCompleteAnimation -= OnComplete;
        _text = null;
    }

    private void OnBeginCollapse() => InvokeRelations("Collapsing");

    private void OnCollapse() => InvokeRelations("Collapsed");

    private void OnExpand() => InvokeRelations("Expanded");

    private void OnComplete() => InvokeRelations("Complete");
}
