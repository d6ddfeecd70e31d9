using System.Collections;
using System.Reflection;
using Arena.Game.Foundation.Settings;

namespace Arena.Content.Tests.Names;

/// <summary>Everything that can be reached from some roots through the fields of the game's own types, each with the way to it.</summary>
internal sealed class AuthoredObjects
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly List<(object Value, string Owner)> _found = [];

    public AuthoredObjects(params IEnumerable<object> roots)
    {
        foreach (var root in roots) Visit(root, $"{root}");
    }

    /// <summary>Each with the name of the nearest skill or asset above it.</summary>
    public IEnumerable<(T Value, string Owner)> OfType<T>() =>
        _found.Where(entry => entry.Value is T).Select(entry => ((T)entry.Value, entry.Owner));

    private void Visit(object? value, string owner)
    {
        if (value is null or string or Delegate or Type || value.GetType().IsPrimitive || !_seen.Add(value)) return;

        owner = value switch
        {
            SkillModel model => model.SkillName,
            AuthoredAsset { AssetName.Length: > 0 } asset when !owner.Contains("_skill_") => asset.AssetName,
            _ => owner,
        };
        _found.Add((value, owner));
        if (value is IEnumerable items and not (float[] or short[] or byte[]))
            foreach (var item in items)
                Visit(item, owner);

        for (var type = value.GetType(); IsOpened(type); type = type.BaseType)
            foreach (var field in type!.GetFields(OwnFields))
                Visit(field.GetValue(value), owner);
    }

    /// <summary>The engine's objects hold no names of content.</summary>
    private static bool IsOpened(Type? type) =>
        type?.Namespace is { } space && space.StartsWith("Arena.") && !space.StartsWith("Arena.Engine")
        || type is { IsGenericType: true, IsValueType: true };
}
