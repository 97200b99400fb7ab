using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Fades its nodes in or out.</summary>
public sealed class HideShowAction : BaseAction
{
    public enum ActionType
    {
        Hide,
        Show,

        /// <summary>Shows hidden nodes and hides shown ones.</summary>
        Toggle,
    }

    private const string Tag = "opacity";

    /// <summary>The seconds of a fade without a time: one frame.</summary>
    private const float ShortestFade = 1f / 60;

    internal ActionType actionType;

    /// <summary>Nodes that still fade.</summary>
    private int _fading;

    /// <summary><see cref="Awake"/> has done at once what the next start would do.</summary>
    private bool _isAhead;

    internal bool isPlaying => _fading > 0;

    protected override void ReadSettings(Table data)
    {
        actionType = data["action_type"] switch
        {
            "show" => ActionType.Show,
            "hideAndShow" => ActionType.Toggle,
            _ => ActionType.Hide,
        };
    }

    /// <summary>What a page hides as it begins is never seen there.</summary>
    public override void Awake()
    {
        base.Awake();
        _isAhead = autoStart && time == 0 && actionType != ActionType.Show && parent is not ComponentAction;
        if (!_isAhead)
            return;
        foreach (var node in targetNodes)
            if (node.Alive() != null)
                node.Visible = actionType == ActionType.Toggle && !node.Visible;
    }

    public override void Start()
    {
        StopFades();
        base.Start();
        var nodes = Array.FindAll(targetNodes, static node => node.Alive() != null);
        _fading = nodes.Length;
        foreach (var node in nodes)
            Fade(node);
        _isAhead = false;
        if (nodes.Length == 0 && (time == 0 || targetNodes.Length > 0))
            Complete();
    }

    /// <summary>Tells only of the end of a fade.</summary>
    public override void Stop()
    {
        if (isPlaying)
            base.Stop();
    }

    public override void StopPlaying() => StopFades();

    private void Fade(Node node)
    {
        var isShown = node.Visible && node.Opacity > 0.5f;
        var isIn = actionType == ActionType.Show || (actionType == ActionType.Toggle && (_isAhead ? node.Visible : !isShown));
        if (!node.Visible)
            node.Opacity = 0;
        if (isIn)
            node.Visible = true;
        var fade = TweenUI.Value(MathF.Max(time, ShortestFade)).From(node.Opacity).To(isIn ? 1 : 0)
            .OnUpdate(opacity => node.Opacity = opacity)
            .OnComplete(() =>
            {
                if (!isIn)
                    node.Visible = false;
                if (--_fading == 0)
                    Complete();
            });
        Run(fade, node, Tag);
    }

    /// <summary>Ends all fades of its nodes, also those of other actions.</summary>
    private void StopFades()
    {
        _fading = 0;
        foreach (var node in targetNodes)
            TweenUI.Stop(node, Tag);
    }
}
