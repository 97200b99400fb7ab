namespace Playhouse.Books;

public sealed class SceneAction : BaseAction
{
    public void OnSceneChange(Scene target) => throw new NotImplementedException();
}
