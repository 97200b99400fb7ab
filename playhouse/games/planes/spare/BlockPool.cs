namespace Playhouse.Games.Planes;

/// <summary>Blocks that wait to be placed again, by the names of the templates from which they were made.</summary>
internal sealed class BlockPool
{
    private readonly Dictionary<string, Stack<SceneObject>> _idle = [];

    /// <summary>Null when none of the templates has this name.</summary>
    public SceneObject? Take(ReadOnlySpan<Template?> templates, string name, SceneObject? parent)
    {
        foreach (var template in templates)
            if (template?.Key == name)
                return Take(template, parent);
        return null;
    }

    public void Give(SceneObject block)
    {
        if (!_idle.TryGetValue(block.Name, out var blocks))
            _idle.Add(block.Name, blocks = []);
        blocks.Push(block);
        block.Active = false;
    }

    public void DestroyAll()
    {
        foreach (var blocks in _idle.Values)
            foreach (var block in blocks)
                block.Destroy();
        _idle.Clear();
    }

    private SceneObject Take(Template template, SceneObject? parent)
    {
        var block = _idle.TryGetValue(template.Key, out var blocks) && blocks.TryPop(out var idle) ? idle : template.Make(parent);
        block.Name = template.Key;
        block.Active = true;
        return block;
    }
}
