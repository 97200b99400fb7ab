namespace Playhouse.Gameplay;

/// <summary>Has at most one copy of each template, and hands it out only while it is not out already.</summary>
public class AvailablePooler : IPooler<SceneObject>
{
    private readonly Template[] _poolingObjects;
    private readonly IRandomizer _randomizer;
    private readonly Component _owner;
    private readonly SceneObjectFactory _factory;
    private readonly List<Template> _available;

    /// <summary>The templates whose copies are out, with their index among the available ones.</summary>
    private readonly Dictionary<Template, int> _occupied = [];
    private readonly Dictionary<Template, SceneObject> _spawnedObjects = [];

    /// <param name="owner">Copies come into its scene.</param>
    public AvailablePooler(IReadOnlyList<Template> poolingObjects, IRandomizer randomizer, Component owner)
    {
        _poolingObjects = [.. poolingObjects];
        _randomizer = randomizer;
        _owner = owner;
        _factory = new SceneObjectFactory(owner);
        _available = [.. poolingObjects];
    }

    public Task<SceneObject?> Get()
    {
        ForgetDestroyed();
        if (_available.Count == 0)
        {
            Log.Error($"All {_poolingObjects.Length} objects of {_owner} are out: return one before the next is taken");
            return Task.FromResult<SceneObject?>(null);
        }
        _randomizer.SetMax(_available.Count);
        // An order that was made for more of them may lead beyond the last.
        var place = Math.Min(_randomizer.GetIndex(), _available.Count - 1);
        var template = _available[place];
        var next = FindCopy(template);
        if (next != null)
        {
            _occupied.Add(template, place);
            _available.RemoveAt(place);
        }
        return Task.FromResult(next);
    }

    public void Return(SceneObject item)
    {
        if (item.IsGone)
            return;
        var template = Array.Find(_poolingObjects, template => _spawnedObjects.GetValueOrDefault(template) == item);
        if (template == null || !TryFree(template))
            throw new InvalidOperationException($"\"{item}\" can't return to a pool that it is not out of");
    }

    /// <summary>Destroys all copies; every template can be taken again.</summary>
    public void Dispose()
    {
        foreach (var spawned in _spawnedObjects.Values)
            spawned.Destroy();
        _spawnedObjects.Clear();
        _occupied.Clear();
        _available.Clear();
        _available.AddRange(_poolingObjects);
    }

    /// <summary>Their templates get a new copy, also those that were out.</summary>
    private void ForgetDestroyed()
    {
        foreach (var template in _poolingObjects)
        {
            if (_spawnedObjects.GetValueOrDefault(template) is { IsGone: true })
            {
                _spawnedObjects.Remove(template);
                TryFree(template);
            }
        }
    }

    private SceneObject? FindCopy(Template template)
    {
        if (!_spawnedObjects.TryGetValue(template, out var copy) && _factory.Create(template) is { } made)
            _spawnedObjects[template] = copy = made;
        return copy;
    }

    private bool TryFree(Template template)
    {
        if (!_occupied.Remove(template, out var place))
            return false;
        _available.Insert(Math.Min(place, _available.Count), template);
        return true;
    }
}
