using System.Reflection;
using Movra.Platform;

namespace Movra.Saves.ObjectGraph;

/// <summary>
/// A saved event. Only subscriptions of methods that bear <see cref="SavedAttribute"/> are kept: what listens from outside
/// the model stays out of the stream, and a stream can bind nothing else.
/// </summary>
sealed class DelegateFormat<T> : ValueFormat<T?> where T : Delegate
{
    public override void Write(GraphWriter writer, EntryName name, T? value)
    {
        if (value?.GetInvocationList().Where(one => one.Method.IsDefined(typeof(SavedAttribute))).ToArray() is { Length: > 0 } kept)
            ReferenceFormat<T>.WriteReference(writer, name, (T)Delegate.Combine(kept)!);
        else
            writer.Begin(Entry.Null, name);
    }

    public override T? Read(GraphReader reader, Entry entry) => ReferenceFormat<T>.ReadReference(reader, entry);
}

/// <summary>One subscriber by target and method, or the list of several.</summary>
sealed class DelegateNode<T>() : NodeFormat(typeof(T)) where T : Delegate
{
    const BindingFlags OwnMethods = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly EntryName InvocationList = new("invocationList");
    static readonly EntryName Target = new("target");
    static readonly EntryName DeclaringType = new("declaringType");
    static readonly EntryName MethodName = new("methodName");
    static readonly EntryName DelegateType = new("delegateType");
    static readonly EntryName Signature = new("signature");

    protected override void WriteContent(GraphWriter writer, object value)
    {
        var subscribers = ((T)value).GetInvocationList();
        if (subscribers.Length > 1)
        {
            ValueFormat<T[]?>.Instance.Write(writer, InvocationList, [.. subscribers.Cast<T>()]);
            return;
        }
        var method = subscribers[0].Method;
        ValueFormat<object?>.Instance.Write(writer, Target, subscribers[0].Target);
        ValueFormat<Type?>.Instance.Write(writer, DeclaringType, method.DeclaringType);
        ValueFormat<string?>.Instance.Write(writer, MethodName, method.Name);
        ValueFormat<Type?>.Instance.Write(writer, DelegateType, typeof(T));
        ValueFormat<Type[]?>.Instance.Write(writer, Signature, [.. method.GetParameters().Select(parameter => parameter.ParameterType)]);
    }

    protected override object ReadContent(GraphReader reader)
    {
        var id = reader.RememberLater();
        var value = ReadSubscribers(reader);
        reader.Remember(value, id);
        reader.Expect(Entry.EndOfNode);
        return value;
    }

    static Delegate ReadSubscribers(GraphReader reader)
    {
        if (reader.TryReadNamed<T[]?>(InvocationList, out var several))
            // Lists of lists would double with each of a few bytes.
            return several?.Length > 0 && several.All(one => one is { HasSingleTarget: true }) ? Delegate.Combine(several)! : throw GraphReader.Damaged();

        var target = reader.ReadNamed<object?>(Target);
        var declaringType = reader.ReadNamed<Type?>(DeclaringType);
        var name = reader.ReadNamed<string?>(MethodName);
        reader.ReadNamed<Type?>(DelegateType);
        var signature = reader.ReadNamed<Type[]?>(Signature);
        if (target == null || name == null || signature == null || declaringType?.IsInstanceOfType(target) != true)
            throw GraphReader.Damaged();
        var method = declaringType.GetMethod(name, OwnMethods, signature);
        return method?.IsDefined(typeof(SavedAttribute)) == true
            && Delegate.CreateDelegate(typeof(T), target, method, throwOnBindFailure: false) is { } subscriber
            ? subscriber
            : throw GraphReader.Damaged();
    }
}
