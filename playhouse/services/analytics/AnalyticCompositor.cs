namespace Playhouse.Services;

/// <summary>Sets up the analytics components of its object, and passes what it is told on to every complete sender among them.</summary>
public sealed class AnalyticCompositor : SceneSingleton<AnalyticCompositor>
{
    private List<IAnalyticComponent> _components = [];
    private List<IAnalyticComplex> _complexes = [];

    public UserPreferencesAnalytics PrefsAnalytics { get; private set; } = null!;

    protected override void OnAwakened()
    {
        PrefsAnalytics = new UserPreferencesAnalytics();
        _components = SceneObject.GetAll<IAnalyticComponent>();
        _complexes = SceneObject.GetAll<IAnalyticComplex>();
        foreach (var component in _components)
            component.InitComponent(this);
    }

    /// <summary>The first that fits. Null, and a warning, when none does.</summary>
    public T? ReceiveComponent<T>(Func<T, bool>? predicate = null) where T : class
    {
        var found = _components.OfType<T>().FirstOrDefault(component => predicate?.Invoke(component) ?? true);
        if (found == null)
            Log.Warn($"Component {typeof(T).Name} not exist");
        return found;
    }

    /// <summary>For a sender that may well be missing: there is no warning.</summary>
    public IAnalyticComplex? FindComplex(AnalyticsType type) => _complexes.Find(complex => complex.TypeAnalytics == type);

    public void SendEvent(string eventName) => _complexes.ForEach(complex => complex.SendEvent(eventName));

    public void SendEvent(string eventName, EventProperties properties) =>
        _complexes.ForEach(complex => complex.SendEvent(eventName, properties));

    public void SetUserProperty(string key, Dictionary<string, object> property) =>
        _complexes.ForEach(complex => complex.SetUserProperty(key, property));

    public void SetUserProperty(string key, int property) => SetValue(key, property);

    public void SetUserProperty(string key, string property) => SetValue(key, property);

    public void SetUserProperty(string key, bool property) => SetValue(key, property);

    public void SetUserProperties(Dictionary<string, object> properties) =>
        _complexes.ForEach(complex => complex.SetUserProperties(properties));

    private void SetValue(string key, object value) => _complexes.ForEach(complex => complex.SetUserProperty(key, value));
}
