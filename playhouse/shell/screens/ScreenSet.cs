namespace Playhouse.Shell;

/// <summary>The screens that a scene can show.</summary>
public sealed class ScreenSet : Asset
{
    internal ScreenData[] _screenDatas = [];
}
