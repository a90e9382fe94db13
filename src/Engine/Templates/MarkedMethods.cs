/*
 * Walks the custom attributes in an assembly's raw metadata and keeps those on methods whose
 * attribute type has one of two names. Each hit becomes a MarkedMethod with the attribute's first
 * argument and a View that holds only module and token, so the method is resolved later, on first
 * use. An assembly without raw metadata gives an empty list.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <param name="Name">The path of the template, or the name of the scene.</param>
sealed record MarkedMethod(string Name, View View, bool IsScene);

/// <summary>Finds the methods that carry a <see cref="TemplateAttribute"/> or <see cref="SceneAttribute"/> in the assembly's metadata alone: no type is loaded for it.</summary>
static class MarkedMethods
{
    public static unsafe List<MarkedMethod> Read(Assembly assembly)
    {
        var found = new List<MarkedMethod>();
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return found;
        var metadata = new MetadataReader(start, length);
        var marks = new Dictionary<int, string?>();
        foreach (var handle in metadata.CustomAttributes)
        {
            var mark = metadata.GetCustomAttribute(handle);
            if (mark.Parent.Kind != HandleKind.MethodDefinition)
                continue;
            var constructor = MetadataTokens.GetToken(mark.Constructor);
            // Many attributes share a constructor, so its type name is looked up once per token;
            // null is remembered too.
            if (!marks.TryGetValue(constructor, out var type))
                marks[constructor] = type = TypeName(metadata, mark.Constructor);
            if (type is not (nameof(TemplateAttribute) or nameof(SceneAttribute)))
                continue;
            var value = metadata.GetBlobReader(mark.Value);
            // A value blob begins with a two-byte prolog, which must be skipped before the first
            // constructor argument, the string, can be read.
            value.ReadUInt16();
            found.Add(new(value.ReadSerializedString()!, new(assembly.ManifestModule, MetadataTokens.GetToken(mark.Parent)), type == nameof(SceneAttribute)));
        }
        return found;
    }

    /// <summary>
    /// Gives the bare name, without namespace, and only for an attribute type from another
    /// assembly; one defined in the scanned assembly itself gives null.
    /// </summary>
    static string? TypeName(MetadataReader metadata, EntityHandle constructor) =>
        constructor.Kind == HandleKind.MemberReference
        && metadata.GetMemberReference((MemberReferenceHandle)constructor).Parent is { Kind: HandleKind.TypeReference } type
            ? metadata.GetString(metadata.GetTypeReference((TypeReferenceHandle)type).Name) : null;
}
