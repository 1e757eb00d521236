using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Lets a builder write a tree as one expression, shaped like the tree.</summary>
public static class ObjectBuilding
{
    extension(SceneObject target)
    {
        public SceneObject With(Component component)
        {
            target.Add(component);
            return target;
        }

        /// <summary>Takes the children in order, each with the local pose it has.</summary>
        public SceneObject Holding(params IEnumerable<SceneObject> children)
        {
            foreach (var child in children) child.SetParent(target, keepWorld: false);
            return target;
        }

        public SceneObject Named(string name)
        {
            target.Name = name;
            return target;
        }

        public SceneObject OnLayer(int layer)
        {
            target.Layer = layer;
            return target;
        }

        public SceneObject Inactive()
        {
            target.Active = false;
            return target;
        }

        public SceneObject At(float x, float y, float z = 0)
        {
            target.Transform.LocalPosition = new(x, y, z);
            return target;
        }

        public SceneObject Turned(float x, float y, float z)
        {
            target.Transform.LocalEuler = new(x, y, z);
            return target;
        }

        public SceneObject Scaled(float factor) => target.Scaled(factor, factor, factor);

        public SceneObject Scaled(float x, float y, float z)
        {
            target.Transform.LocalScale = new(x, y, z);
            return target;
        }

        /// <summary>Names the object in passing, for a field that refers to it.</summary>
        public SceneObject As(out SceneObject named) => named = target;

        /// <summary>Names one of its components in passing: <c>.As(out Label price)</c>.</summary>
        public SceneObject As<T>([NotNull] out T? component) where T : class
        {
            component = target.Require<T>();
            return target;
        }
    }
}
